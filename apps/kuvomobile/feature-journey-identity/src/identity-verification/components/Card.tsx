import { AuthLayoutStyles } from '@kuvo/ui-components'
import { Icon, type IconProps, Typography } from '@kuvo/ui-components-mobile-legacy'

interface CardProps {
  isValidated: boolean
  title: string
  icon: IconProps['name']
}

/** One of several things to be checked, and whether it has been. */
export function Card({ isValidated, title, icon }: CardProps) {
  return (
    <AuthLayoutStyles.Card>
      <AuthLayoutStyles.CardIconContainer>
        <Icon name={icon} size="md" />
      </AuthLayoutStyles.CardIconContainer>
      <AuthLayoutStyles.CardColumn>
        <Typography variant="TitleMdDefault">{title}</Typography>
        {isValidated && (
          <Typography variant="BodyMdDefault" color="ColorTextSuccessDefault">
            Validado
          </Typography>
        )}
      </AuthLayoutStyles.CardColumn>
      {isValidated ? <Icon name="success" color="ColorIconPrimaryDefault" /> : <Icon name="right" />}
    </AuthLayoutStyles.Card>
  )
}
