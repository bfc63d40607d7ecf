/*
 * Renders three stars side by side and searches their serialised trees for gradient ids and the
 * edge colour.
 */
import { render } from "@testing-library/react-native";
import { processColor } from "react-native";
import { SoftIcon } from "./SoftIcon";

test("every icon has gradients of its own; an inactive one is muted whatever its tone", () => {
  const { toJSON } = render(
    <>
      <SoftIcon name="star" tone="gold" />
      <SoftIcon name="star" tone="blue" />
      <SoftIcon name="star" tone="blue" active={false} />
    </>,
  );
  const icons = [toJSON()].flat().map((icon) => JSON.stringify(icon));
  const defined = icons.map((icon) => [...icon.matchAll(/"name":"(soft\w+)"/g)].map((match) => match[1]));
  const used = icons.map((icon) => new Set([...icon.matchAll(/"brushRef":"(\w+)"/g)].map((match) => match[1])));
  // Three icons with a face and a light gradient each make six ids; a shared id would lower the
  // number.
  expect(new Set(defined.flat()).size).toBe(6);
  expect(used.map((ids) => [...ids])).toEqual(defined);

  // The third face colour of the muted tone, which paints the edges.
  const mutedEdge = `"payload":${String(processColor("#5B6872"))}`;
  expect(icons.map((icon) => icon.includes(mutedEdge))).toEqual([false, false, true]);
});
