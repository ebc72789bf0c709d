// The preset's `performance.now` is a mock function, which keeps each call in memory. React calls it
// more than 100,000 times in a test.
global.performance.now = Date.now;
