import { isReplyLost } from '@/core/api/lostReply';
import { setFate, signIn, VISITS } from './commandsForTests';

test.each(VISITS)('%s', async (_, customer, commands) => {
  await signIn(customer);
  for (const { name, send } of commands) {
    setFate('refused');
    const refusal = await send();
    setFate('carried out without a reply');
    const { error } = await send();
    setFate('heard');
    expect({ name, isRefused: refusal.error && !isReplyLost(refusal.error), error }).toEqual({
      name,
      isRefused: true,
      error: undefined,
    });
  }
});
