/*
 * Lists past review decisions page by page, growing the list when the manager asks for more. Each
 * page carries the cursor of the next one, and the button is shown as long as the read reports
 * another page. Lines are turned into text by historyText.
 */
import { View } from "react-native";
import type { ManageReviewHistoryLine } from "../../core/api/console";
import { formStyles } from "../../ui/formStyles";
import { formatMoment } from "../formats";
import { ActionButton, Body, Card, styles } from "../kit";
import { Loaded } from "../lists/Loaded";
import { useManagePages } from "../lists/useManageRead";
import { getReviewHistory } from "../manageClient";
import { useManage } from "../manageContext";
import { useReviewTexts } from "./manageReviewsCopy";
import { historyText } from "./reviewLines";

export function History() {
  const texts = useReviewTexts();
  const read = useManagePages(["reviews", "history"], getReviewHistory, (page) => page.next_cursor);
  return (
    <>
      <Body muted>{texts.historyLead}</Body>
      <Loaded read={read}>
        {({ pages }) => {
          // The pages are joined before drawing, so the empty message depends on all of them and
          // the first line of a later page is still ruled off from the line above it.
          const lines = pages.flatMap((page) => page.items);
          // With cancelRefetch false, a press during a running fetch doesn't cancel and restart
          // it.
          return (
            <Card>
              {lines.length === 0 ? <Body muted>{texts.historyEmpty}</Body> : null}
              {lines.map((line, index) => (
                <HistoryLine key={line.id} line={line} ruled={index > 0} />
              ))}
              {read.hasNextPage ? (
                <ActionButton
                  label={texts.showMore}
                  busy={read.isFetchingNextPage}
                  onPress={() => read.fetchNextPage({ cancelRefetch: false })}
                />
              ) : null}
            </Card>
          );
        }}
      </Loaded>
    </>
  );
}

function HistoryLine({ line, ruled }: { line: ManageReviewHistoryLine; ruled: boolean }) {
  const { locale } = useManage();
  const texts = useReviewTexts();
  // When ruled is false the style list holds false, which React Native ignores.
  return (
    <View style={[ruled && formStyles.item, styles.lines]} testID="manage-review-history-line">
      <Body muted>{formatMoment(line.created_at, locale)}</Body>
      <Body>{historyText(line, texts)}</Body>
    </View>
  );
}
