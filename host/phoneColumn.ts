// A phone's window is a phone wide already.
export {};
