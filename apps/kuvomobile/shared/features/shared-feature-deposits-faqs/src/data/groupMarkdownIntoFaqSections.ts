export interface FaqQuestion {
  title: string
  bodyMarkdown: string
}

export interface FaqSection {
  title: string
  /** Markdown; empty where the section has none. */
  description: string
  questions: FaqQuestion[]
}

export interface ParsedFaq {
  title: string
  pageDescription: string
  sections: FaqSection[]
}

interface Part {
  title: string
  lines: string[]
}

const heading = /^ {0,3}(#{1,3})\s+(.+?)\s*#*\s*$/

/** A page of questions as the server writes it: "#" its title, "##" a section, "###" a question. */
export function groupMarkdownIntoFaqSections(markdown: string): ParsedFaq {
  const page: Part = { title: '', lines: [] }
  const sections: (Part & { questions: Part[] })[] = []
  const addSection = (title: string) => {
    const section = { title, lines: [], questions: [] }
    sections.push(section)
    return section
  }

  let current = page
  for (const line of markdown.split(/\r?\n/)) {
    const [, { length: level } = '', title = ''] = heading.exec(line) ?? []
    if (level === 0) current.lines.push(line)
    else if (level === 1 && !page.title) page.title = title
    else if (level < 3) current = addSection(title)
    else {
      current = { title, lines: [] }
      // A question may stand before all sections.
      const { questions } = sections.at(-1) ?? addSection('')
      questions.push(current)
    }
  }

  const textOf = ({ lines }: Part) => lines.join('\n').trim()
  return {
    title: page.title,
    pageDescription: textOf(page),
    sections: sections.map(({ questions, ...section }) => ({
      title: section.title,
      description: textOf(section),
      questions: questions.map((question) => ({ title: question.title, bodyMarkdown: textOf(question) })),
    })),
  }
}
