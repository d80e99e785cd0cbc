import { delay } from '@/platform/delay';

/**
 * The ways in which a request can fail: the server answers with an error, the connection breaks
 * before or after the server's work, or no answer comes. A number is a delay in milliseconds.
 */
export type Trouble = 'error' | 'request lost' | 'answer lost' | 'silence' | number;

/** The error that `fetch` throws when a connection breaks. */
export class ConnectionLost extends TypeError {
  constructor() {
    super('Network request failed');
  }
}

export async function meetTrouble<Answer>(
  trouble: Trouble | undefined,
  work: () => Answer | Promise<Answer>,
  answerError: () => Answer,
): Promise<Answer> {
  if (trouble === 'error') return answerError();
  if (trouble === 'request lost') throw new ConnectionLost();
  if (trouble === 'silence') return new Promise(() => {});
  if (typeof trouble === 'number') await delay(trouble);
  const answer = await work();
  if (trouble === 'answer lost') throw new ConnectionLost();
  return answer;
}
