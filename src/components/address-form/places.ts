/*
 * Asks the places service for suggestions and for the details of one place. Both calls go through
 * `ask`, and both turn a failure into an empty answer, so callers need no error handling of their
 * own.
 */
import {Config} from '@/core/config/Config'
import {readOutside} from '@/platform/outsideServices'

export interface PlaceSuggestion {
  place_id: string
  structured_formatting: {main_text: string; secondary_text: string}
}

export interface AddressComponent {
  types: string[]
  long_name: string
  short_name: string
}

export interface PlaceDetails {
  address_components: AddressComponent[]
}

const ask = <Answer>(path: string, query: Record<string, string>, signal?: AbortSignal) => {
  // `URLSearchParams` escapes what was typed, so an "&" in the input cannot start another
  // parameter.
  const parameters = new URLSearchParams({...query, key: Config.GOOGLE_PLACES_API_KEY ?? '', language: 'en'})
  return readOutside<Answer>(`${Config.PLACES_URL}/place/${path}/json?${parameters.toString()}`, {signal})
}

/** Suggestions are a convenience: without an answer one types the address. */
export const fetchSuggestions = async (input: string, signal: AbortSignal): Promise<PlaceSuggestion[]> => {
  // Blank input is answered without a request.
  if (!input.trim()) return []
  // Limits the suggestions to Canada, in keeping with the form's list of provinces.
  const query = {input, components: 'country:ca', types: 'geocode'}
  const answer = await ask<{predictions?: PlaceSuggestion[]}>('autocomplete', query, signal).catch(
    () => undefined,
  )
  return answer?.predictions ?? []
}

/** So long whoever has pressed "Save" already waits for them. */
const LONGEST_WAIT = 10_000

export const fetchPlaceDetails = async ({place_id}: PlaceSuggestion): Promise<PlaceDetails | undefined> => {
  const request = new AbortController()
  // After 10 seconds the request is aborted, which ends in the same undefined as any other
  // failure.
  const timer = setTimeout(() => request.abort(), LONGEST_WAIT)
  const answer = await ask<{result?: PlaceDetails}>('details', {place_id}, request.signal).catch(
    () => undefined,
  )
  clearTimeout(timer)
  return answer?.result
}
