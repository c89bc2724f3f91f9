/*
 * Two ready arrangements of the shared card parts, for callers that have nothing but strings to
 * show. One is a muted card that takes no press; the other shows a figure with its terms and hands
 * press and style on to its container. Neither translates, formats or reads state, so the texts
 * must arrive finished.
 */
import type { ComponentProps } from 'react'
import { View } from 'react-native'
import {
  ColumnContainer,
  Container,
  ContentContainer,
  CtaIcon,
  Description,
  DisabledContainer,
  Footer,
  FooterSeparator,
  Header,
  LabelInfo,
  Message,
  StrongSubtitle,
  Subtitle,
  Title,
} from './parts'

interface DisabledCardProps {
  title: string
  message: string
  description: string
}

/** For what can't be used now. */
export function DisabledCard({ title, message, description }: DisabledCardProps) {
  return (
    <DisabledContainer>
      <ContentContainer>
        <Header>
          <Title>{title}</Title>
        </Header>
      </ContentContainer>
      <Footer>
        <ColumnContainer>
          <Message>{message}</Message>
          <Description>{description}</Description>
        </ColumnContainer>
      </Footer>
    </DisabledContainer>
  )
}

/**
 * `onPress` and `style` are typed from `Container` itself and reach it through the rest argument,
 * so a change to its props carries over here.
 */
interface OfferCardProps extends Pick<ComponentProps<typeof Container>, 'onPress' | 'style'> {
  title: string
  subtitle: string
  strongSubtitle: string
  labelInfo: string
  figure: string
  description: string
}

/** An amount to use, and on what terms; pressing it explains them. */
export function OfferCard({
  title,
  subtitle,
  strongSubtitle,
  labelInfo,
  figure,
  description,
  ...container
}: OfferCardProps) {
  // `nowrap` overrides the wrapping footer, so the chevron stays beside the figure; the column
  // gives way instead, as it may shrink.
  return (
    <Container {...container}>
      <ContentContainer>
        <Header>
          <Title>{title}</Title>
        </Header>
        <Subtitle>{subtitle}</Subtitle>
        <StrongSubtitle>{strongSubtitle}</StrongSubtitle>
      </ContentContainer>
      <LabelInfo>{labelInfo}</LabelInfo>
      <View style={{ gap: 8 }}>
        <FooterSeparator />
        <Footer style={{ flexWrap: 'nowrap' }}>
          <ColumnContainer>
            <Message>{figure}</Message>
            <Description>{description}</Description>
          </ColumnContainer>
          <CtaIcon />
        </Footer>
      </View>
    </Container>
  )
}
