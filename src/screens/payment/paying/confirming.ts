import { pause } from '@/base/pause';
import type { ServerResponse } from '@/base/serverResponse';
import { waitAtMost } from '@/base/waitAtMost';
import { AppConstant } from '@/config/constants';
import { storePaymentGatewayResponse, verifyPaymentForRelay } from '@/network/operations/payment';
import { quietly } from '@/network/pipeline';
import { codeOf, isHeard } from '@/network/replies';
import { OFFLINE } from '@/network/transport';
import { isConnected } from '@/platform/reachability';
import { type OpenPayment, openPayments } from '@/store/openPayments';

type Send = () => Promise<ServerResponse>;

/** Milliseconds for which the shopper is kept waiting. */
const PATIENCE = 30_000;
/** Milliseconds between two looks for the network, and before the second try; each further pause is twice the last. */
const SHORT_PAUSE = 500;
/** Milliseconds after which a try counts as lost. Should its answer come after all, it is as good as any. */
const LONGEST_TRY = 6000;

/** A report may be answered without a status. */
const isAnswer = (reply: ServerResponse): boolean =>
  isHeard(reply) || (!codeOf(reply) && reply !== OFFLINE && !('error' in reply));

/**
 * Sends until an answer has come, and gives it; nothing when that takes too long. Without a network it waits for one, and
 * shows no alert. Never for what orders or charges.
 */
export const untilAnswered = async (send: Send, patience = PATIENCE): Promise<ServerResponse | undefined> => {
  let isOver = false;
  const answer = new Promise<ServerResponse>((resolve) => {
    const sendOnce = async (): Promise<void> => {
      const reply = await quietly(send);
      if (isAnswer(reply)) resolve(reply);
    };
    const sendOn = async (): Promise<void> => {
      for (let rest = SHORT_PAUSE; !isOver; ) {
        const hasNetwork = await isConnected();
        if (hasNetwork) await Promise.race([sendOnce(), pause(LONGEST_TRY)]);
        await pause(rest);
        if (hasNetwork) rest *= 2;
      }
    };
    void sendOn();
  });
  const reply = await waitAtMost('untilAnswered', answer, patience);
  isOver = true;
  return reply;
};

/** Waits for a network, but not for ever. */
export const findNetwork = async (): Promise<void> => {
  for (let waited = 0; waited < PATIENCE && !(await isConnected()); waited += SHORT_PAUSE)
    await pause(SHORT_PAUSE);
};

/** For what must not be sent again, such as a failure or a charge. */
export const onceConnected = async (send: Send): Promise<ServerResponse> => {
  await findNetwork();
  return quietly(send);
};

type GatewayReport = Pick<OpenPayment, 'orderId' | 'gateway' | 'answer'>;

/**
 * Tells the back end once what a gateway has said of a payment; on the orchestrated road it has the back end ask the
 * gateway by itself.
 */
export const reportPayment = async ({
  orderId,
  gateway,
  answer = {},
}: GatewayReport): Promise<ServerResponse> => {
  const reply = await (gateway === AppConstant.RELAY
    ? verifyPaymentForRelay({ orderId })
    : storePaymentGatewayResponse(answer, gateway));
  if (isAnswer(reply)) await openPayments.update(orderId, { answer: undefined });
  return reply;
};

/** Tells the back end of money that was taken. What it has not heard by the end, the next pages and starts tell it. */
export const confirmPayment = async (report: GatewayReport): Promise<void> => {
  await openPayments.update(report.orderId, report);
  await untilAnswered(() => reportPayment(report));
};
