/** From the event to the frame after the one that shows `selector`, in milliseconds. */
export async function timeTo(page, event, selector, run) {
  await page.waitForTimeout(1_000);
  await page.evaluate(
    ([event, selector]) => {
      window.__effect = new Promise((resolve) => {
        const onEvent = ({ timeStamp }) => {
          const look = () => {
            if (!document.querySelector(selector)) return requestAnimationFrame(look);
            requestAnimationFrame(() => resolve(performance.now() - timeStamp));
          };
          requestAnimationFrame(look);
        };
        addEventListener(event, onEvent, { capture: true, once: true });
      });
    },
    [event, selector],
  );
  await run();
  return page.evaluate(() => window.__effect);
}
