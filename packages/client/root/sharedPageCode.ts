// The phone has all of its code in one bundle.
export {};
