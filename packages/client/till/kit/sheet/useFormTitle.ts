import { useLayout } from "../../../ui/useLayout";

/** On a phone nothing else says whose form it is: the next thing in sight may be a colleague's name. */
export function useFormTitle(): (title: string, named?: string) => string {
  const compact = useLayout().sizeClass === "compact";
  return (title, named = title) => (compact ? named : title);
}
