import { gql } from '@kuvo/shared-bff-util-documents'

export const FIND_PLACES = gql(`
  query findPlaces($input: FindPlacesInput!) {
    findPlaces(findPlacesInput: $input) {
      id
      formattedAddress
      address {
        street {
          principal
          secondary
          additional
        }
        country
        department
        municipality
        neighborhood
      }
    }
  }
`)

export const GET_LIST_DEPARTMENTS = gql(`
  query listDepartments {
    listDepartments {
      departments {
        id
        name
      }
    }
  }
`)

export const GET_LIST_MUNICIPALITIES = gql(`
  query listMunicipalities($input: ListMunicipalitiesInput!) {
    listMunicipalities(listMunicipalitiesInput: $input) {
      municipalities {
        id
        name
        postalCode
      }
    }
  }
`)
