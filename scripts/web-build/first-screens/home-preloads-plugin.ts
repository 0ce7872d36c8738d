import type { Plugin } from 'vite'
import { homePreloadsId } from '../../../src/shell/worker/shell-urls.ts'
import { homeChunkName } from './screen-code.ts'

/** Names the home screen's files in the page. They lie in a template, so a visitor's browser fetches none of them. */
export function homePreloads(): Plugin {
  return {
    name: 'tovrik:home-preloads',
    apply: 'build',
    transformIndexHtml(html, { bundle = {} }) {
      const home = Object.values(bundle).find((file) => file.type === 'chunk' && file.name === homeChunkName)
      if (home?.type !== 'chunk') return html
      // What it imports would else be asked for only once it is there. The page itself asks for the main script.
      const names = [home.fileName, ...home.imports].filter((name) => !html.includes(name))
      const links = names.map((name) => `<link rel="modulepreload" crossorigin href="/${name}">`)
      return html.replace(`<template id="${homePreloadsId}">`, (opening) => opening + links.join(''))
    },
  }
}
