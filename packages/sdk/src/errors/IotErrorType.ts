/** The kinds of failure at the IoT API. Careful: the numbers differ from those of `ResponseErrorType`. */
export enum IotErrorType {
  NetworkError = 0,
  ApiError = 1,
  CustomError = 2,
  UnKnown = 3,
}
