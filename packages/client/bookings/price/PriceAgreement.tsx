import { GuestPriceAnswer, type GuestProps } from "./GuestPriceAnswer";
import { type ManagerProps, PriceProposalForm } from "./PriceProposalForm";

export type PriceAgreementProps = ({ role: "manager" } & ManagerProps) | ({ role: "guest" } & GuestProps);

/** The venue proposes the total, and the dishes, that its outside POS holds; the guest accepts or declines. */
export default function PriceAgreement(props: PriceAgreementProps) {
  return props.role === "manager" ? <PriceProposalForm {...props} /> : <GuestPriceAnswer {...props} />;
}
