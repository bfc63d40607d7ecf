/** Escape leaves a sub-page. The phone's own back action does that already. */
export function useEscapeBack(_enabled: boolean, _onBack: () => void): void {}
