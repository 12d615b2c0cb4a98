/** A request that failed without the transport's saying so; every other error of ours is a mistake. */
export class RequestError extends Error {
  name = 'RequestError'
}
