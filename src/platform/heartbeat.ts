type Options = {
  everyMs: number;
  beat: () => void;
  /** The last beat got no answer. */
  onSilence: () => void;
};

/** Keeps a connection awake, and notices a dead one, which may take minutes to say so itself. */
export function startHeartbeat({ everyMs, beat, onSilence }: Options) {
  let hasHeard = true;
  const timer = setInterval(() => {
    if (!hasHeard) return onSilence();
    hasHeard = false;
    beat();
  }, everyMs);
  return {
    /** To be told of whatever comes in. */
    hear() {
      hasHeard = true;
    },
    stop: () => clearInterval(timer),
  };
}
