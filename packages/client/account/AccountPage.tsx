/*
 * Puts a `PageTitle` above the given children inside a `PageScroll`, passing the caller's scroll
 * and column props through.
 */
import type { ReactNode, Ref } from "react";
import type { ScrollView, ScrollViewProps, View, ViewProps } from "react-native";
import { PageScroll } from "../ui/PageScroll";
import { PageTitle } from "../ui/text/PageTitle";

type AccountPageProps = {
  title: string;
  lead?: string;
  wide?: boolean;
  scroll: ScrollViewProps & { ref: Ref<ScrollView> };
  column: ViewProps & { ref?: Ref<View> };
  children: ReactNode;
};

/** A page of cards in one column. */
export function AccountPage({ title, lead, wide, scroll, column, children }: AccountPageProps) {
  // `wide` and `column` follow the spread, so nothing in `scroll` can replace them.
  return (
    <PageScroll {...scroll} wide={wide} column={column}>
      <PageTitle title={title} lead={lead} />
      {children}
    </PageScroll>
  );
}
