import { type ReactNode, type Ref, useEffect, useState } from "react";
import {
  Animated,
  type GestureResponderEvent,
  Pressable,
  type PressableProps,
  type StyleProp,
  StyleSheet,
  useAnimatedValue,
  type View,
  type ViewStyle,
} from "react-native";
import { useReducedMotion } from "../motion/MotionPreferences";
import { motionCurve } from "../motion/motion";
import { nativeDriver } from "../motion/nativeDriver";
import { colors } from "../tokens";
import { useOwnPress } from "./secondPress";
import { useFocusRing, withFocusRing } from "./useFocusRing";

/** What every small button of the kit takes; spoken is the accessibility label, else the label. */
export type Press = {
  label: string;
  accessibilityLabel?: string;
  onPress: () => void;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  ref?: Ref<View>;
};

const AnimatedPressable = Animated.createAnimatedComponent(Pressable);

type Pressed = { pressed: boolean };

export type MotionPressableProps = Omit<PressableProps, "style" | "children"> & {
  style?: StyleProp<ViewStyle> | ((state: Pressed) => StyleProp<ViewStyle>);
  children?: ReactNode | ((state: Pressed) => ReactNode);
  ref?: Ref<View>;
};

/** A pressable that shrinks a little while it is pressed. */
export function MotionPressable({ style, children, onPressIn, onPressOut, disabled, ...rest }: MotionPressableProps) {
  const still = useReducedMotion() || Boolean(disabled);
  const onPress = useOwnPress(rest.onPress);
  const scale = useAnimatedValue(1);
  const [pressed, setPressed] = useState(false);
  if (disabled && pressed) setPressed(false);

  useEffect(() => {
    if (still) {
      scale.stopAnimation();
      scale.setValue(1);
    }
    return () => scale.stopAnimation();
  }, [still, scale]);

  const scaleTo = (toValue: number, duration: number, atOnce: boolean) => {
    scale.stopAnimation();
    if (atOnce) scale.setValue(1);
    else {
      const timing = { toValue, duration, easing: motionCurve, isInteraction: false, useNativeDriver: nativeDriver };
      Animated.timing(scale, timing).start();
    }
  };
  const pressIn = (event: GestureResponderEvent) => {
    setPressed(true);
    scaleTo(0.975, 110, still || isFromKey(event));
    onPressIn?.(event);
  };
  const pressOut = (event: GestureResponderEvent) => {
    setPressed(false);
    scaleTo(1, 160, still);
    onPressOut?.(event);
  };

  const own = StyleSheet.flatten(typeof style === "function" ? style({ pressed }) : style) ?? {};
  const ownTransforms = Array.isArray(own.transform) ? own.transform : [];
  return (
    <AnimatedPressable
      {...rest}
      onPress={onPress}
      disabled={disabled}
      onPressIn={pressIn}
      onPressOut={pressOut}
      style={{ ...own, transform: [...ownTransforms, { scale }] }}
    >
      {typeof children === "function" ? children({ pressed }) : children}
    </AnimatedPressable>
  );
}

// Presses of the phone carry no type.
function isFromKey(event: GestureResponderEvent | undefined): boolean {
  return event?.type?.startsWith("key") ?? false;
}

export type FocusPressableProps = PressableProps & { ref?: Ref<View>; ring?: "keyboard" | "any" };

/** A bare pressable with a focus ring; role, label and state come from the caller. */
export function FocusPressable({ style, onFocus, onBlur, ring = "keyboard", ...rest }: FocusPressableProps) {
  const focus = useFocusRing(Boolean(rest.disabled), ring === "keyboard");
  const onPress = useOwnPress(rest.onPress);
  return (
    <Pressable
      {...rest}
      onPress={onPress}
      {...withFocusRing(focus, { onFocus, onBlur })}
      style={(state) => [
        styles.noOutline,
        state.pressed && styles.pressed,
        rest.disabled && styles.disabled,
        typeof style === "function" ? style(state) : style,
        focus.ring && styles.ring,
      ]}
    />
  );
}

const styles = StyleSheet.create({
  // The ring takes the place of the browser's own outline.
  noOutline: { outlineWidth: 0 },
  pressed: { opacity: 0.8 },
  disabled: { opacity: 0.4 },
  ring: { borderWidth: 2, borderColor: colors.accentText },
});
