import type { Message, World } from './createWorld';

/** Nothing leaves the machine: mails and text messages are kept for whoever looks. */
export const sendMessage = (world: World, message: Omit<Message, 'at'>) => {
  world.mailbox.push({ at: world.clock.now().toISOString(), ...message });
};
