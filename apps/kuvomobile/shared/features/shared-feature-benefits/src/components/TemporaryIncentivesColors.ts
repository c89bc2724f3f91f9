/** Where the design tokens have no colour of their own. */
export const TemporaryIncentivesColors = {
  elevateGradient: ['#F7E7DA', '#DFF4FB', '#DFF4FB'],
  elevateBadgeGradient: ['#FF8F43', '#FDC700'],
  incentivesGradient: ['#5ED9D7', '#A6C8FB', '#EF766A', '#FFBB24'],
  incentivesModalGradient: [
    'rgba(224, 255, 255, 0.5)',
    'rgba(239, 245, 254, 0.5)',
    'rgba(255, 241, 239, 0.5)',
    'rgba(255, 243, 222, 0.5)',
  ],
  benefitsBadge: '#FF8F43',
  incentivesContentGradient: ['#E0FFFF', '#EFF5FE', '#FFF1EF', '#FFF3DE'],
} as const
