import axios, { type AxiosRequestConfig, isAxiosError } from 'axios'
import { setLoadingVisible } from '@/store/loading'
import { rootStore } from '@/store/rootStore'
import { clientActions } from './clientActions'
import { RequestError } from './RequestError'
import type { ApiResponse } from './RequestOptions'

export const transport = axios.create({ timeout: 60_000, withCredentials: true })

const statusOf = (error: unknown) => (isAxiosError(error) && error.response?.status) || 0

export const isUnauthorized = (error: unknown) => statusOf(error) === 401

/** Sends a prepared request. Only status 200 is an answer; any failure takes the loading layer away. */
export async function send<Body>(request: AxiosRequestConfig & { quiet?: boolean }): Promise<ApiResponse<Body>> {
  try {
    const response = await transport.request<Body>(request)
    if (response.status !== 200) throw new RequestError(`Status ${response.status} in place of 200`)
    return { data: response }
  } catch (error) {
    if (request.quiet) throw error
    if (statusOf(error) >= 500) clientActions.serverBad()
    rootStore.dispatch(setLoadingVisible(false))
    throw error
  }
}
