/*
 * Adds the progress of the fetch to the texts.
 */
import type { Texts } from '@/api/text';

export interface TextState extends Texts {
  isFetching: boolean;
  error: boolean;
}
