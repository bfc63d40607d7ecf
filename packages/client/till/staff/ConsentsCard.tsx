/*
 * Offers the staff documents, a memo and a consent form, and shows the chosen one in a panel below
 * the links. Which document is open lives in the tab object, not here, so a staff row can open a
 * consent for its employee in this same panel. The employer's details come from the staff terms
 * and are filled into the text when the panel builds it.
 */
import { View } from "react-native";
import type { StaffTerms } from "../../core/api/ownTill/tillStaff";
import type { Locale } from "../../core/i18n/locale";
import type { TabProps } from "../kit/context";
import { Card, kit, LinkAction, Note } from "../kit/kit";
import { StaffDocumentPanel } from "./documents/StaffDocumentPanel";
import { staffDocumentsCopy } from "./documents/staffDocumentsCopy";
import { staffMemoCopy } from "./documents/staffMemoCopy";
import { staffDataCopy } from "./staffDataCopy";
import { StaffTermsCard } from "./terms/StaffTermsCard";
import { useStaffTerms } from "./terms/staffTermsClient";
import { DOCUMENT, type StaffDocument, type StaffTab } from "./useStaffTab";

/**
 * Works before the terms have loaded: the name and number are then undefined and soleTrader is
 * false. Once an employer is known, each kind other than "too" counts as a sole trader. The
 * language is the one the panel asks for, which may differ from that of the screen.
 */
function blocksOf({ kind, employee }: StaffDocument, employer: StaffTerms["employer"] | undefined, language: Locale) {
  if (kind === "memo") return staffMemoCopy[language].note({ restaurant: employer?.name });
  return staffDocumentsCopy[language].consent({
    employee,
    employer: employer?.name,
    regNumber: employer?.reg_number,
    soleTrader: employer ? employer.kind !== "too" : false,
  });
}

/** `missing`: how many employees with a PIN have no consent mark. */
export function ConsentsCard({ ctx, tab, missing }: TabProps & { tab: StaffTab; missing: number }) {
  // Follows the locale of the screen, so the title and links keep their language whatever the
  // panel builds its text in.
  const t = staffDataCopy[ctx.locale];
  // The link of a document names what opened it: "memo", "blank" or the consent link of a row. It
  // is also the key of the panel, so going from one employee to another mounts a new panel instead
  // of reusing the state of the old one.
  const { forms, document, openDocument, closeDocument } = tab;
  // A failed or pending read just leaves this undefined; the documents can still be opened.
  const employer = useStaffTerms(ctx).data?.employer;
  return (
    <Card title={t.docsTitle} style={[kit.readable, kit.group]}>
      <Note>{t.docsLead}</Note>
      {missing > 0 ? <Note tone="warn">{t.missingCount(missing)}</Note> : null}
      <View style={kit.actions}>
        <LinkAction
          ref={forms.focus.ref("memo")}
          icon="information-outline"
          label={t.memo}
          onPress={() => openDocument({ link: "memo", kind: "memo" })}
          style={kit.selfStart}
        />
        <LinkAction
          ref={forms.focus.ref("blank")}
          icon="receipt"
          label={t.blankForm}
          onPress={() => openDocument({ link: "blank", kind: "consent" })}
          style={kit.selfStart}
        />
      </View>
      <StaffTermsCard ctx={ctx} place="staff" />
      {document ? (
        <View ref={forms.focus.ref(DOCUMENT)} collapsable={false}>
          <StaffDocumentPanel
            key={document.link}
            title={document.kind === "memo" ? t.memo : document.employee ? t.consentOf(document.employee) : t.blankForm}
            initialLocale={ctx.locale}
            build={(language) => blocksOf(document, employer, language)}
            onClose={closeDocument}
          />
        </View>
      ) : null}
    </Card>
  );
}
