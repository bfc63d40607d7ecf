import type { ReactNode } from "react";
import { SteadyView } from "../../ui/buttons/SteadyView";
import { OneActionAtATime } from "../actions/OneActionAtATime";
import { Body, Card, styles } from "../kit";
import type { Items } from "../manageClient";
import { Loaded, type Read } from "./Loaded";

type CardListProps<T> = {
  read: Read<Items<T>>;
  idOf: (item: T) => string;
  empty: string;
  children: (item: T) => ReactNode;
};

export const byId = ({ id }: { id: string }) => id;

/** The cards of one answer, in its order. Key it like its read. */
export function CardList<T>({ read, ...cards }: CardListProps<T>) {
  return <Loaded read={read}>{({ items }) => <Cards {...cards} items={items} reading={read.isFetching} />}</Loaded>;
}

type CardsProps<T> = Omit<CardListProps<T>, "read"> & { items: T[]; reading: boolean };

function Cards<T>({ items, reading, idOf, empty, children }: CardsProps<T>) {
  if (items.length === 0) {
    return (
      <Card>
        <Body muted>{empty}</Body>
      </Card>
    );
  }
  // A decided card goes when the list has been read again, and the next one's "Publish" slides under the finger.
  // The line that tells of the decision moves the cards too: it comes as the read begins.
  return (
    <SteadyView aimed since={`${reading} ${items.map(idOf)}`} style={styles.section}>
      {items.map((item) => (
        <OneActionAtATime key={idOf(item)}>{children(item)}</OneActionAtATime>
      ))}
    </SteadyView>
  );
}
