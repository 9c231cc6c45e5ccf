// The kit's cards for health values and exercises.
export {};
