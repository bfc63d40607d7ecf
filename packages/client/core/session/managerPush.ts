// Android offers no push messages to managers, so there is nothing to ask for, keep or forget.

export const managerPush = false;

export const managerPushPermission = async () => "denied" as const;
export const turnManagerPushOn = async () => "denied" as const;
export const turnManagerPushOff = async () => {};
export const keepManagerPush = async () => {};
export const forgetManagerPush = async () => {};
export const openManagerPushSettings = async () => {};
