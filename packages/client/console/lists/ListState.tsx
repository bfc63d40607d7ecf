import { useEffect, useEffectEvent } from "react";
import { statusOf } from "../../core/http/failure";
import { Failure } from "../../ui/loading/Failure";
import { Spinner } from "../../ui/loading/Spinner";
import { spacing } from "../../ui/tokens";
import { failureText } from "../failureText";
import { useFailure, useManage } from "../manageContext";

type ListStateProps = { loading: boolean; error: unknown; retry: () => void };

/** Stands in the place of a list that is not there. With an error, `loading` is its next try. */
export function ListState({ loading, error, retry }: ListStateProps) {
  const { copy } = useManage();
  const react = useEffectEvent(useFailure());
  useEffect(() => {
    if (error) react(error);
  }, [error]);

  if (!error) return loading ? <Spinner label={copy.loading} style={{ padding: spacing.xxl }} /> : null;
  const text = statusOf(error) === null ? copy.listError : failureText(error, copy);
  return <Failure text={text} action={{ label: copy.retry, onPress: retry, busy: loading }} />;
}
