// Errors inside handlers are told, and the frame goes on.

type Listener = (error: unknown) => void;

let listener: Listener = error => console.error(error);

export function onError(tell: Listener): void {
  listener = tell;
}

export function tell(error: unknown): void {
  listener(error);
}

/** Runs a handler of somebody else. A faulty one must not stop the others, and gives nothing. */
export function attempt<Result>(act: () => Result): Result | undefined {
  try {
    return act();
  } catch (error) {
    tell(error);
    return undefined;
  }
}
