/** The browser hands the link to the application and stays on the page; it never tells whether there was one. */
export async function openAuthenticator(link: string): Promise<void> {
  window.location.assign(link);
}
