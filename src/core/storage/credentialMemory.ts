import { credentials } from '@/platform/credentials';

const memory = new Map<string, string | null>();

/** The device's protected store, read once and then answered from memory. */
export const credentialMemory = {
  get(key: string) {
    if (!memory.has(key)) memory.set(key, read(key));
    return memory.get(key) ?? null;
  },
  set(key: string, text: string) {
    memory.set(key, text);
    write(key, text);
  },
  delete(key: string) {
    memory.set(key, null);
    void remove(key);
  },
};

/** Some phones lose the key of their protected store: the driver then signs in again. */
function read(key: string) {
  try {
    return credentials.read(key);
  } catch {
    return null;
  }
}

function write(key: string, text: string) {
  try {
    credentials.write(key, text);
  } catch {
    // The credential then lasts for this run.
  }
}

async function remove(key: string) {
  await credentials.remove(key).catch(() => write(key, ''));
  // A removal takes its time: what was written meanwhile has to survive it.
  const newer = memory.get(key);
  if (newer) write(key, newer);
}
