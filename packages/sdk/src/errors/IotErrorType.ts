/** Kinds of failure that services report for the IoT API; their numbers are not those of `ResponseErrorType`. */
export enum IotErrorType {
  NetworkError = 0,
  ApiError = 1,
  CustomError = 2,
  UnKnown = 3,
}
