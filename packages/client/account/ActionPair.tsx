import { View } from "react-native";
import { Button } from "../ui/buttons/Button";
import { cardStyles } from "./cardStyles";
import { DangerButton } from "./kit";

type Action = { label: string; onPress: () => void; disabled?: boolean; testID?: string };

type ActionPairProps = {
  main: Action & { busy?: boolean };
  other: Action;
  /** the main action takes something away */
  danger?: boolean;
};

/** What a form or a question is there for, and the way past it. */
export function ActionPair({ main: { busy = false, ...main }, other, danger = false }: ActionPairProps) {
  return (
    <View style={cardStyles.actions}>
      {danger ? (
        <DangerButton busy={busy} {...main} style={cardStyles.action} />
      ) : (
        <Button loading={busy} {...main} style={cardStyles.action} />
      )}
      <Button variant="secondary" {...other} style={cardStyles.action} />
    </View>
  );
}
