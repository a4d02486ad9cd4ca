// Devices operate every control from a hardware keyboard on their own.
export {};
