import { createContext, use, useEffect, useRef } from "react";
import { type StyleProp, Text, type TextStyle } from "react-native";
import { setPageName } from "../../core/http/page";
import { heading } from "../a11y";
import { focusWebHeading } from "../focus";
import { focusIsLoose } from "../keepFocus";

/** Tells the frame that its page has a title of its own, until the returned function is called. */
export const PageTitled = createContext((title: string) => {
  setPageName(title);
  return () => setPageName(null);
});

type PageHeadingProps = { style: StyleProp<TextStyle>; children: string };

/** The page's one first-level heading. The keyboard starts from it, unless the user has put it somewhere already. */
export function PageHeading({ style, children }: PageHeadingProps) {
  const text = useRef<Text>(null);
  const titled = use(PageTitled);
  useEffect(() => titled(children), [titled, children]);
  useEffect(() => {
    if (focusIsLoose()) focusWebHeading(text.current);
  }, []);
  return (
    <Text ref={text} {...heading(1)} style={style}>
      {children}
    </Text>
  );
}
