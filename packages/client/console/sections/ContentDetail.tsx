/*
 * Loads one content request by its id and shows its summary, its changes and, while it is
 * submitted, the controls to reject or publish it. Storing either decision renews both the list
 * and the detail, and finishing it hands a notice to the parent, which closes this view.
 */
import { useState } from "react";
import { View } from "react-native";
import type { ManageContentDetail } from "../../core/api/console";
import { formStyles } from "../../ui/formStyles";
import { OneActionAtATime } from "../actions/OneActionAtATime";
import { PlainAction } from "../actions/PlainAction";
import { RiskyAction } from "../actions/RiskyAction";
import { Card, Field, styles } from "../kit";
import { allows } from "../levels";
import { BackButton } from "../lists/BackButton";
import { Loaded } from "../lists/Loaded";
import { useManageRead } from "../lists/useManageRead";
import { getContentRequest, publishContent, rejectContent } from "../manageClient";
import { useManage, useRenew } from "../manageContext";
import { ContentChanges } from "./ContentChanges";
import { ContentLineText } from "./ContentLineText";

/**
 * `back` leaves without a decision, while `decided` carries the text to announce after one.
 * ContentSection supplies both.
 */
type ContentDetailProps = { id: string; back: () => void; decided: (notice: string) => void };

/**
 * The controls need the low content level at least to be mounted. They are wrapped in
 * OneActionAtATime because rejecting and publishing both settle the same request.
 */
export function ContentDetail({ id, back, decided }: ContentDetailProps) {
  const { copy, groups } = useManage();
  // The id is part of the key, so one request's detail is not shown for another.
  const read = useManageRead(["content-detail", id], (token, csrf) => getContentRequest(token, csrf, id));
  return (
    <View style={styles.section}>
      <BackButton label={copy.toList} onPress={back} testID="manage-content-back" />
      <Loaded read={read}>
        {(detail) => (
          <Card testID="manage-content-detail">
            <ContentLineText line={detail.line} level={2} />
            <ContentChanges detail={detail} />
            {detail.line.status === "submitted" && allows(groups.content, "low") ? (
              <OneActionAtATime>
                <Decisions detail={detail} decided={decided} />
              </OneActionAtATime>
            ) : null}
          </Card>
        )}
      </Loaded>
    </View>
  );
}

type DecisionsProps = Pick<ContentDetailProps, "decided"> & { detail: ManageContentDetail };

/**
 * Rejecting needs a note with more than spaces in it: with "  " the button stays disabled.
 * Publishing needs the high level and an empty stale list, so a single stale field leaves
 * rejection as the only choice. The note is not sent when publishing.
 */
function Decisions({ detail: { line, stale }, decided }: DecisionsProps) {
  const { token, csrf, copy, groups } = useManage();
  const renew = useRenew();
  // Lives with the controls, so an unsent note is lost when the view is closed.
  const [note, setNote] = useState("");
  // The list and the detail each hold the request's status under their own key. Renewing just one
  // would leave the other with the status from before the decision.
  const stored = () => renew("content", "content-detail");
  return (
    <View style={[formStyles.item, styles.section]}>
      <Field
        label={copy.rejectNote}
        value={note}
        onChangeText={setNote}
        multiline
        maxLength={1000}
        testID="manage-content-note"
      />
      <View style={styles.row}>
        <PlainAction
          label={copy.reject}
          disabled={!note.trim()}
          run={() => rejectContent(token, csrf, line.id, note.trim())}
          onStored={stored}
          onDone={() => decided(copy.rejected)}
          testID="manage-content-reject"
        />
        {allows(groups.content, "high") && stale.length === 0 ? (
          <RiskyAction
            label={copy.publish}
            action="content_publish"
            target={line.id}
            payload={{}}
            run={(confirmation) => publishContent(token, csrf, line.id, confirmation)}
            onStored={stored}
            onDone={() => decided(copy.published)}
            testID="manage-content-publish"
          />
        ) : null}
      </View>
    </View>
  );
}
