declare module 'markdown-truncate' {
  /** Keeps links and emphasis whole. */
  export default function truncate(text: string, options: { limit: number; ellipsis?: boolean }): string
}
