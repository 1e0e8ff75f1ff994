/*
 * Supplies the article stories with placeholder text, cover pictures and tags.
 */
import { origin } from '@/platform/origin'
import { Colours } from '@/theme/colours'

/** Placeholder text for stories. */
export const lorem =
  'Lorem ipsum dolor sit amet, consectetur adipiscing elit, sed do eiusmod tempor incididunt ut labore et dolore magna aliqua. Ut enim ad minim veniam, quis nostrud exercitation ullamco laboris nisi ut aliquip ex ea commodo consequat.'

/**
 * The theme is the first part of the file name, so `gifts` gives `gifts-800x400.svg`. The origin
 * is looked up on each call.
 */
export const sampleCover = (theme: string) => `${origin()}/media/banner/${theme}-800x400.svg`

export const dogTag = { label: 'Dogs', id: '123dogs', value: 'dogs', colour: Colours.KELP }
export const filmTag = { label: 'Movies', id: '123movies', value: 'movies', colour: Colours.KELP }
export const spiderTag = { label: 'Spiders', id: '123spiders', value: 'Spiders', colour: Colours.MANGO }
