/** Thrown by a route, it becomes the answer in the form that the platform gives its errors. */
export class ApiError extends Error {
  constructor(
    readonly statusCode: number,
    readonly code: string,
    message: string,
  ) {
    super(message);
  }
}

export const errorBody = ({ statusCode, code, message }: ApiError) => ({
  status: statusCode,
  code,
  message,
  messages: [message],
});
