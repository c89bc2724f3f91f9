import { FeatureModuleDepositsPocketsRoutes as Routes, useKuvoNavigation, useKuvoRoute } from '@kuvo/util-navigation'
import { createContext, type ReactNode, use, useEffect, useEffectEvent } from 'react'
import { useWatch } from 'react-hook-form'
import { useTranslation } from 'react-i18next'
import { useCachedPocket } from '../data/queries'
import { usePocketsContext } from '../flow/PocketsContext'
import { CategoryStep } from './CategoryStep'
import { type PocketCategory, useCategories } from './Fragments'

function useEditPocketCategory() {
  const { pocketId } = useKuvoRoute<{ pocketId: string }>().params
  const { editForm, setOwn } = usePocketsContext()
  const pocket = useCachedPocket({ pocketId })
  const selectedCategory = useWatch({ control: editForm.control, name: 'category' })
  const navigation = useKuvoNavigation()

  const fillIn = useEffectEvent(() => {
    if (!pocket) return
    const { name, category, icon } = pocket
    editForm.reset({ name, category, icon: icon ?? '' })
    setOwn({ name })
  })
  // Its balance may change while somebody chooses.
  useEffect(() => fillIn(), [pocket?.name, pocket?.category, pocket?.icon])

  return {
    ...useCategories(),
    selectedCategory,
    selectCategory({ value, icon }: PocketCategory) {
      editForm.setValue('category', value)
      editForm.setValue('icon', icon)
    },
    handleContinue: () => navigation.navigate(Routes.EDIT_POCKET_NAME, { pocketId }),
  }
}

const EditPocketCategoryContext = createContext<ReturnType<typeof useEditPocketCategory> | null>(null)

const EditPocketCategoryProvider = ({ children }: { children: ReactNode }) => (
  <EditPocketCategoryContext value={useEditPocketCategory()}>{children}</EditPocketCategoryContext>
)

export function useEditPocketCategoryContext() {
  const step = use(EditPocketCategoryContext)
  if (!step) throw new Error('useEditPocketCategoryContext must be used within a EditPocketCategoryProvider')
  return step
}

function EditPocketCategoryContent() {
  const { t } = useTranslation('feature-module-pockets', { keyPrefix: 'pockets.screens.edit-pocket-category' })
  const { categories, isLoading, selectedCategory, selectCategory, handleContinue } = useEditPocketCategoryContext()
  return (
    <CategoryStep
      title={t('title')}
      cta={t('cta')}
      isLoading={isLoading}
      categories={categories}
      categorySelected={selectedCategory}
      selectCategory={selectCategory}
      onContinue={handleContinue}
    />
  )
}

export const EditPocketCategory = () => (
  <EditPocketCategoryProvider>
    <EditPocketCategoryContent />
  </EditPocketCategoryProvider>
)
