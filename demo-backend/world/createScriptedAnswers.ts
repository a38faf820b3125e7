export interface ScriptedAnswer {
  status?: number;
  body?: unknown;
  /** HTML, as a server on the way puts it in the place of an answer. */
  page?: string;
  delayMs?: number;
  /** Cuts the connection instead of answering. */
  drop?: boolean;
  /** Does at once what was asked, whatever becomes of its answer. */
  carriedOut?: boolean;
  /** The gate that the answer waits for. */
  hold?: string;
}

interface Gate {
  isOpen: boolean;
  open: () => void;
  opened: Promise<void>;
}

const createGate = (): Gate => {
  let open = () => {};
  const opened = new Promise<void>((resolve) => {
    open = resolve;
  });
  const gate: Gate = {
    isOpen: false,
    open: () => {
      gate.isOpen = true;
      open();
    },
    opened,
  };
  return gate;
};

/** What a test wants to be answered next, by operation. */
export const createScriptedAnswers = () => {
  const scripts = new Map<string, { answers: ScriptedAnswer[]; repeat: boolean }>();
  const gates = new Map<string, Gate>();

  const closeGate = (name: string) => {
    if (gates.get(name)?.isOpen !== false) gates.set(name, createGate());
  };

  return {
    script: (operation: string, answers: ScriptedAnswer[], repeat = false) => {
      scripts.set(operation, { answers: [...answers], repeat });
      answers.forEach(({ hold }) => hold && closeGate(hold));
    },
    next: (operation: string): ScriptedAnswer | undefined => {
      const script = scripts.get(operation);
      const answer = script?.answers.shift();
      if (answer && script?.repeat) script.answers.push(answer);
      return answer;
    },
    opened: (hold: string) => gates.get(hold)?.opened,
    /** Tells whether there is such a gate. */
    release: (hold: string) => {
      gates.get(hold)?.open();
      return gates.has(hold);
    },
    releaseAll: () => gates.forEach((gate) => gate.open()),
  };
};
