export async function openFile(url: string): Promise<void> {
  // With "noopener" the browser would not tell that it has blocked the window, as it does some seconds after a press.
  const opened = window.open(url, "_blank");
  if (opened) {
    opened.opener = null;
    return;
  }
  const link = Object.assign(document.createElement("a"), { href: url, download: "", hidden: true });
  document.body.append(link);
  link.click();
  link.remove();
}
