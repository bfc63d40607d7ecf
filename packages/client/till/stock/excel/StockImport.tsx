/*
 * Draws the import card: a template to download, a button to pick a filled file, and the outcome
 * of the check or of the import. The flow itself lives in useStockImport, whose stage decides
 * which notes and buttons appear here. importLines turns the result held by that stage into text.
 * The template download runs on its own and has its own failure note.
 */
import { Text, View } from "react-native";
import { useExport } from "../../../core/files/useExport";
import { Button } from "../../../ui/buttons/Button";
import { textStyle } from "../../../ui/tokens";
import { exportTillStockTemplate } from "../../kit/client";
import type { TabProps } from "../../kit/context";
import { Card, kit, Note } from "../../kit/kit";
import { importLines } from "./importLines";
import { canPickSpreadsheets } from "./spreadsheet";
import { useStockImport } from "./useStockImport";

export function StockImport({ ctx }: TabProps) {
  const { c, placeId, token, locale } = ctx;
  const t = c.stock;
  const template = useExport(() => exportTillStockTemplate(placeId, token, { lang: locale }), token);
  const { stage, choose, checking, upload, applying } = useStockImport(ctx);
  // Where files can't be picked, a note takes the place of the pick button, but the template can
  // still be downloaded.
  const canPick = canPickSpreadsheets();
  // The idle and failed stages carry no result, so the empty object yields two empty lists and
  // none of the result blocks below are drawn.
  const { changes, problems } = importLines(c, "result" in stage ? stage.result : {});

  // The apply button needs a checked stage, at least one change and no problems. It sends the file
  // text kept in that stage, so what gets written is what was checked, even if the file on disk
  // has changed since.
  return (
    <Card title={t.importTitle} testID="till-import">
      <Note>{t.importLead}</Note>
      <View style={kit.wrap}>
        <Button
          variant="secondary"
          label={t.importTemplate}
          loading={template.state === "preparing"}
          onPress={template.start}
          style={kit.selfStart}
        />
        {canPick ? (
          <Button
            variant="secondary"
            label={t.importPick}
            loading={checking}
            disabled={applying}
            onPress={choose}
            style={kit.selfStart}
          />
        ) : null}
      </View>
      {template.state === "failed" ? (
        <Note live tone="alert">
          {c.reports.excelFailed}
        </Note>
      ) : null}
      {canPick ? null : <Note>{t.importWebOnly}</Note>}
      {checking ? <Note live>{t.importChecking}</Note> : null}
      {stage.at === "failed" ? (
        <Note live tone="alert">
          {t[stage.text]}
        </Note>
      ) : null}
      {changes.length > 0 ? (
        <Text accessibilityLiveRegion="polite" style={textStyle("body")}>
          {changes.join("\n")}
        </Text>
      ) : null}
      {"result" in stage && changes.length + problems.length === 0 ? <Note live>{t.importNothing}</Note> : null}
      {problems.length > 0 ? (
        <View style={kit.group}>
          <Note live tone="alert">
            {t.importProblems}
          </Note>
          <Text selectable style={textStyle("meta")}>
            {problems.join("\n")}
          </Text>
        </View>
      ) : null}
      {stage.at === "checked" && changes.length > 0 && problems.length === 0 ? (
        <Button label={t.importApply} loading={applying} onPress={() => upload(stage.file)} style={kit.selfStart} />
      ) : null}
      {stage.at === "applied" ? (
        <Note live tone="success">
          {t.importApplied}
        </Note>
      ) : null}
    </Card>
  );
}
