import { Component, type ReactNode } from "react";

type ContainedProps = {
  /** what is drawn; with another record the drawing is tried again */
  record: unknown;
  instead: ReactNode;
  children: ReactNode;
};
type ContainedState = { record: unknown; failed: boolean };

/** One record that can't be drawn does not take its page with it. */
export class Contained extends Component<ContainedProps, ContainedState> {
  state: ContainedState = { record: this.props.record, failed: false };

  static getDerivedStateFromError = () => ({ failed: true });

  static getDerivedStateFromProps = ({ record }: ContainedProps, state: ContainedState) =>
    record === state.record ? null : { record, failed: false };

  render() {
    return this.state.failed ? this.props.instead : this.props.children;
  }
}
