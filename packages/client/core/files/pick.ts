export function canPickFiles(): boolean {
  return false;
}

/** Null when the choice was cancelled. */
export async function pickFile(_accept: string): Promise<File | null> {
  return null;
}
