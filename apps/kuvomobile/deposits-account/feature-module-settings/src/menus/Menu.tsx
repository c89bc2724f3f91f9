import { Components } from '../components/Components'
import type { MenuOption, useOptionsBuilder } from '../hooks/useOptionsBuilder'

interface MenuProps {
  sections: readonly (readonly MenuOption[])[]
  builderStacks: ReturnType<typeof useOptionsBuilder>['builderStacks']
}

/** A menu's sections, one card each. */
export const Menu = ({ sections, builderStacks }: MenuProps) =>
  sections.map(builderStacks).map((section) => (
    <Components.Option.List key={section.key}>
      {section.children.map(({ key, ...option }) => (
        <Components.Option.Item key={key} {...option} />
      ))}
    </Components.Option.List>
  ))
