// The phone's own back button serves `BackHandler`; only the browser needs a stand-in.
export {};
