import { useState } from "react";
import { View } from "react-native";
import type { ManageContentDetail } from "../../core/api/console";
import { formStyles } from "../../ui/formStyles";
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

type Back = (notice: string | null) => void;

export function ContentDetail({ id, back }: { id: string; back: Back }) {
  const { copy, groups } = useManage();
  const read = useManageRead(["content-detail", id], (token, csrf) => getContentRequest(token, csrf, id));
  return (
    <View style={styles.section}>
      <BackButton label={copy.toList} onPress={() => back(null)} testID="manage-content-back" />
      <Loaded read={read}>
        {(detail) => (
          <Card testID="manage-content-detail">
            <ContentLineText line={detail.line} level={2} />
            <ContentChanges detail={detail} />
            {detail.line.status === "submitted" && allows(groups.content, "low") ? (
              <Decisions detail={detail} back={back} />
            ) : null}
          </Card>
        )}
      </Loaded>
    </View>
  );
}

function Decisions({ detail: { line, stale }, back }: { detail: ManageContentDetail; back: Back }) {
  const { token, csrf, copy, groups } = useManage();
  const renew = useRenew();
  const [note, setNote] = useState("");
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
          onDone={() => back(copy.rejected)}
          testID="manage-content-reject"
        />
        {allows(groups.content, "high") && !stale?.length ? (
          <RiskyAction
            label={copy.publish}
            action="content_publish"
            target={line.id}
            payload={{}}
            run={(confirmation) => publishContent(token, csrf, line.id, confirmation)}
            onStored={stored}
            onDone={() => back(copy.published)}
            testID="manage-content-publish"
          />
        ) : null}
      </View>
    </View>
  );
}
