import axios, { type AxiosHeaders, type AxiosRequestConfig, isAxiosError } from 'axios'
import { RequestError } from '@/utils/RequestError'
import { clientActions } from './clientActions'
import { commonRequestHeaders } from './commonRequestHeaders'
import type { ApiResponse } from './RequestOptions'
import { told } from './requestFailure'
import { noteServiceTime } from './serviceTime'

export const transport = axios.create({ timeout: 60_000, withCredentials: true })

const statusOf = (error: unknown) => (isAxiosError(error) && error.response?.status) || 0

export const isUnauthorized = (error: unknown) => statusOf(error) === 401

export type PreparedRequest = AxiosRequestConfig & { headers: AxiosHeaders; quiet?: boolean }

/** Sends a prepared request. Only status 200 is an answer. */
export async function send(request: PreparedRequest): Promise<ApiResponse> {
  request.headers.set(await commonRequestHeaders())
  try {
    const askedAt = Date.now()
    const response = await transport.request<unknown>(request)
    // Answers to other methods may come from a cache, with an old date.
    if (request.method === 'post') noteServiceTime(response.headers.date, askedAt)
    if (response.status !== 200) throw new RequestError(`Status ${response.status} in place of 200`)
    return { data: response }
  } catch (error) {
    if (isAxiosError(error) && statusOf(error) >= 500 && !request.quiet) {
      clientActions.serverBad()
      told.add(error)
    }
    throw error
  }
}
