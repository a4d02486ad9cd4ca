/** A route throws this to respond with an error in the platform's format. */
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
