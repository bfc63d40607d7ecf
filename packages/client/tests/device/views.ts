/** What the played phone looks at. */
type Props = {
  text?: string;
  testID?: string;
  accessible?: boolean;
  accessibilityLabel?: string;
  accessibilityState?: { disabled?: boolean } | null;
  display?: string;
  pointerEvents?: string;
  refreshing?: boolean;
  fontFamily?: string;
  onLayout?: boolean;
  source?: { uri: string }[];
  headers?: Record<string, string>;
};

/** One view as React Native's renderer describes it to the phone. `owner` is its handle there, for events. */
export type View = {
  tag: number;
  type: string;
  props: Props;
  children: View[];
  owner: object;
};

type SendEvent = (owner: object, event: string, payload: object) => void;

const DEFAULT = 32;
const DISCRETE = 2;

/** The one font that the application brings along. */
export const ICONS = "material-community";

const room = { x: 0, y: 0, width: 390, height: 844 };
/** Nothing lays the views out: each but the scrolling ones is a row high, so that long lists show their beginning. */
const row = { x: 0, y: 0, width: 358, height: 40 };
const insets = { top: 24, right: 0, bottom: 24, left: 0 };

/** The phone's side of the renderer: plain records in the place of Android's views. */
export function playedViews(
  loadPicture: (address: string, headers: Record<string, string>) => Promise<boolean>,
  report: (flaw: string) => void,
) {
  const roots = new Map<number, View[]>();
  const greeted = new Set<number>();
  let priority = DEFAULT;
  let send: SendEvent = () => {};

  const tell = (view: View, event: string, payload: object = {}) => {
    priority = DISCRETE;
    send(view.owner, event, payload);
    priority = DEFAULT;
  };
  /** What Android tells a view once it is there. */
  const greet = (view: View) => {
    view.children.forEach(greet);
    if (greeted.has(view.tag)) return;
    greeted.add(view.tag);
    const { type, props, children } = view;
    if (type === "RNCSafeAreaProvider") setTimeout(tell, 0, view, "topInsetsChange", { insets, frame: room });
    const layout = type === "RCTScrollView" ? room : row;
    if (props.onLayout) setTimeout(tell, 0, view, "topLayout", { layout });
    const raw = children.find((child) => child.type === "RCTRawText");
    if (raw && !type.endsWith("Text")) report(`A text stands outside a Text: ${raw.props.text}`);
    if (props.fontFamily && props.fontFamily !== ICONS) report(`Android has no font ${props.fontFamily}`);
    // The sandbox draws its pictures: a small one shows as well that it loads.
    const address = props.source?.[0]?.uri.replace(/(width|height)=\d+/g, "$1=8");
    if (address?.startsWith("http")) {
      loadPicture(address, props.headers ?? {}).then((loaded) => loaded || tell(view, "topError"));
    }
  };
  const changed = (view: View, props: object, children: View[]): View => ({
    ...view,
    props: { ...view.props, ...props },
    children,
  });
  const nothing = () => {};

  const renderer = {
    unstable_DefaultEventPriority: DEFAULT,
    unstable_DiscreteEventPriority: DISCRETE,
    unstable_getCurrentEventPriority: () => priority,
    registerEventHandler: (handler: SendEvent) => {
      send = handler;
    },
    createNode: (tag: number, type: string, _root: number, props: Props | null, owner: object): View => {
      return { tag, type, props: props ?? {}, children: [], owner };
    },
    cloneNodeWithNewProps: (view: View, props: object) => changed(view, props, view.children),
    cloneNodeWithNewChildren: (view: View) => changed(view, {}, []),
    cloneNodeWithNewChildrenAndProps: (view: View, props: object) => changed(view, props, []),
    appendChild: (parent: View, child: View) => void parent.children.push(child),
    createChildSet: (): View[] => [],
    appendChildToSet: (set: View[], child: View) => void set.push(child),
    completeRoot: (root: number, views: View[]) => {
      roots.set(root, views);
      views.forEach(greet);
    },
    measure: (_view: View, answer: (...box: number[]) => void) => answer(0, 0, row.width, row.height, 0, 0),
    measureInWindow: (_view: View, answer: (...box: number[]) => void) => answer(0, 0, row.width, row.height),
    measureLayout: nothing,
    dispatchCommand: nothing,
    sendAccessibilityEvent: nothing,
    setIsJSResponder: nothing,
    setNativeProps: nothing,
  };
  return { renderer, tell, drawn: () => [...roots.values()].flat() };
}
