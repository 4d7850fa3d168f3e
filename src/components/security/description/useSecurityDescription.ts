import truncateMarkdown from 'markdown-truncate'
import { useState } from 'react'
import { cutMarkdown } from './cutMarkdown'

/** In letters, without the markup. A description little longer than its preview is shown whole. */
const longest = 350
const previewLength = 250

export const useSecurityDescription = (text?: string | null) => {
  const description = text ?? ''
  const [isTruncated, setTruncated] = useState(true)
  const isLongDescription = truncateMarkdown(description, { limit: longest }) !== description
  const isPreview = isLongDescription && isTruncated
  return {
    isLongDescription,
    isTruncated,
    setTruncated,
    visibleDescription: isPreview ? cutMarkdown(description, previewLength) : description,
  }
}
