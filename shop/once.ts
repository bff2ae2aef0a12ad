/** The header that gives a request its id. Answers carry it, too: it tells that the shop knows what ids are for. */
export const ID_HEADER = 'idempotency-key';

/** After any other answer nothing was done, and the same request may come again. */
const isHeard = (answer: unknown): boolean => {
  const { status } = Object(answer);
  return status > 0 && ![103, 500, 401, 403].includes(status);
};

/** Does what has an id once: whoever sends the same request again waits for the first one, and gets its answer. */
export class Once {
  /** Not every server knows ids. */
  isOn = true;
  private readonly answers = new Map<string, Promise<unknown>>();

  /** Only the session that has asked gets an answer again. */
  do(session: string, id: string | undefined, work: () => Promise<unknown>): Promise<unknown> {
    if (!id || !this.isOn) return work();
    const key = `${id} ${session}`;
    const answer = this.answers.get(key) ?? work();
    this.answers.set(key, answer);
    const forget = () => this.answers.delete(key);
    answer.then((reply) => isHeard(reply) || forget(), forget);
    return answer;
  }
}
