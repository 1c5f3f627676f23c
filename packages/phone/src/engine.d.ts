// What the phone's engine has and react-native's types leave out.
interface Performance {
  now(): number;
}
declare var performance: Performance;
declare function queueMicrotask(work: () => void): void;
