import { useRef } from "react";
import type { ScrollView, Text, View } from "react-native";
import { useFocusNext } from "../useFocusNext";

/** The form may stand a long list away from the row that fills it: `showForm` takes both the eye and the focus there. */
export function useShowForm() {
  const scroll = useRef<ScrollView>(null);
  const column = useRef<View>(null);
  const form = useRef<View>(null);
  const title = useRef<Text>(null);
  const focusNext = useFocusNext();

  const focusForm = () => focusNext(title);
  const showForm = () => {
    focusForm();
    if (!column.current) return;
    form.current?.measureLayout(column.current, (_left, top) => scroll.current?.scrollTo({ y: top, animated: false }));
  };
  return { scroll, column, form, title, focusForm, showForm };
}
