import { type ClassicOperations, failure } from '../operation';

const FIRST_TICKET = 100_234;

export const supportOperations: ClassicOperations = {
  /** A comment "fail" shows what the app does when its feedback is not taken. */
  appFeedbackSubmit: ({ fields: { comment = '' }, visitors }) => {
    if (!comment.trim()) return failure(400, 'comment is missing');
    if (comment.trim().toLowerCase() === 'fail') return failure(500);
    visitors.feedback.push(comment);
    return { seqId: `${FIRST_TICKET + visitors.feedback.length - 1}` };
  },
};
