import { Component, type ReactNode, use } from "react";
import { StyleSheet, View } from "react-native";
import { loadStatesCopy } from "../../core/copy/loadStatesCopy";
import { useI18n } from "../../core/i18n/I18nProvider";
import { InPage, PageScroll } from "../PageScroll";
import { layoutWidths } from "../tokens";
import { Failure } from "./Failure";

type ContainedProps = {
  /** what is drawn; with another record the drawing is tried again */
  record: unknown;
  /** else it says so and offers to try again */
  instead?: ReactNode;
  /** what "Try again" does beside drawing anew */
  onRetry?: () => unknown;
  children: ReactNode;
};
type ContainedState = { record: unknown; failed: boolean };

/** One part that can't be drawn does not take its page with it. */
export class Contained extends Component<ContainedProps, ContainedState> {
  state: ContainedState = { record: this.props.record, failed: false };

  static getDerivedStateFromError = () => ({ failed: true });

  static getDerivedStateFromProps = ({ record }: ContainedProps, state: ContainedState) =>
    record === state.record ? null : { record, failed: false };

  retry = () => {
    this.setState({ failed: false });
    this.props.onRetry?.();
  };

  render() {
    const { instead = <Broken onRetry={this.retry} />, children } = this.props;
    return this.state.failed ? instead : children;
  }
}

type Drawing<T> = { data: T; children: (data: T) => ReactNode };

/** The same for what is drawn of an answer. `onRetry` reads it again. */
export function ContainedData<T>({ data, onRetry, children }: Drawing<T> & { onRetry?: () => unknown }) {
  return (
    <Contained record={data} onRetry={onRetry}>
      <Drawn data={data}>{children}</Drawn>
    </Contained>
  );
}

/** A component of its own: what fails in the drawing of a `Contained`'s parent is not contained. */
function Drawn<T>({ data, children }: Drawing<T>) {
  return children(data);
}

function Broken({ onRetry }: { onRetry: () => void }) {
  const texts = loadStatesCopy[useI18n().locale];
  const plate = (
    <View style={styles.plate}>
      <Failure text={texts.partError} action={{ label: texts.retry, onPress: onRetry }} />
    </View>
  );
  return use(InPage) ? plate : <PageScroll>{plate}</PageScroll>;
}

const styles = StyleSheet.create({ plate: { width: "100%", maxWidth: layoutWidths.readable } });
