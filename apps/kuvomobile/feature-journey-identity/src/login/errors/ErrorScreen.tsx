import { AuthLayoutStyles } from '@kuvo/feature-identity-verification'
import type { ComponentProps, ReactNode } from 'react'
import { Header } from '../../layout/Header'

interface ErrorScreenProps {
  title: string
  description: string
  Scene?: ComponentProps<typeof AuthLayoutStyles.ErrorImage>['Scene']
  /** Without a way out in the header the buttons are the only way on. */
  onClose?: () => void
  onGoBack?: () => void
  /** What the person can do. */
  children: ReactNode
}

/** A road ends here, mostly because something stands in the way: what it is, and how to go on. */
export function ErrorScreen({ title, description, Scene, onClose, onGoBack, children }: ErrorScreenProps) {
  return (
    <AuthLayoutStyles.ContainerNoPaddingBottom>
      <AuthLayoutStyles.SafeArea />
      <Header handleOnClose={onClose} handleGoBack={onGoBack} />
      <AuthLayoutStyles.ErrorMain>
        <AuthLayoutStyles.ErrorImage Scene={Scene} />
        <AuthLayoutStyles.ErrorTitle>{title}</AuthLayoutStyles.ErrorTitle>
        <AuthLayoutStyles.ErrorDescription>{description}</AuthLayoutStyles.ErrorDescription>
      </AuthLayoutStyles.ErrorMain>
      <AuthLayoutStyles.ErrorActions>{children}</AuthLayoutStyles.ErrorActions>
    </AuthLayoutStyles.ContainerNoPaddingBottom>
  )
}
