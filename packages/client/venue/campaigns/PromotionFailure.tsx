/*
 * Turns a failed promotion call into a message for the user. An expired session also gets a button
 * to sign in; other refusals get a text of their own if one is known, or else the caller's
 * fallback.
 */
import { codeOf, statusOf } from "../../core/http/failure";
import { useI18n } from "../../core/i18n/I18nProvider";
import { Failure } from "../../ui/loading/Failure";
import { vorodazeShellCopy } from "../../vorodaze/shellCopy";
import { type PromotionCopy, vorodazePromotionCopy } from "./vorodazePromotionCopy";

type PromotionFailureProps = { failure: unknown; fallback: string; login: () => void };

export function PromotionFailure({ failure, fallback, login }: PromotionFailureProps) {
  const { locale } = useI18n();
  const shell = vorodazeShellCopy[locale];
  // Checked before the other refusals because it alone comes with an action.
  if (statusOf(failure) === 401)
    return <Failure text={shell.sessionExpired} action={{ label: shell.login, onPress: login }} />;
  return <Failure text={refusalText(failure, vorodazePromotionCopy[locale]) ?? fallback} />;
}

function refusalText(failure: unknown, copy: PromotionCopy): string | null {
  // The first match wins, so a 403 reads as forbidden whatever code it carries. Null means there
  // is no special text, and the caller's fallback is used.
  if (statusOf(failure) === 403) return copy.forbidden;
  if (codeOf(failure) === "CAMPAIGN_ALREADY_OPEN") return copy.alreadyOpen;
  return statusOf(failure) === 429 ? copy.rateLimited : null;
}
